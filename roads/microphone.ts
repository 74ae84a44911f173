/** A microphone that hears the same words each time, once the person lets go. */
export function hearing() {
  class Recogniser extends EventTarget {
    tell = (type: string, more = {}) => this.dispatchEvent(Object.assign(new Event(type), more));
    start() {
      setTimeout(() => this.tell('start'));
    }
    stop() {
      this.tell('result', {
        resultIndex: 0,
        results: [Object.assign([{ transcript: 'the street light is broken', confidence: 1 }], { isFinal: true })],
      });
      this.tell('end');
    }
    abort() {
      this.tell('end');
    }
  }
  Object.assign(window, { SpeechRecognition: Recogniser, webkitSpeechRecognition: Recogniser });
}
