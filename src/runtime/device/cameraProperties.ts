export interface CodeCameraProperties {
  /** Hears a code for as long as the camera sees it, several times a second. */
  onCode(text: string): void;
  /** There is no picture: the person or the system refused the camera, or the device has none. */
  onFailure(reason: 'refused' | 'missing'): void;
}
