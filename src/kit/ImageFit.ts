/** How a picture fills its box. */
export type Fit = 'cover' | 'contain' | 'stretch' | 'center';

export interface PhotoProps {
  address: string;
  fit: Fit;
  onLoad(): void;
  onError(reason: unknown): void;
}

export const isDrawing = (address: string) => address.endsWith('.svg');
