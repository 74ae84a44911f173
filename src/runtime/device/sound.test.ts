/*
 * A fake Audio whose play() stays pending and whose failure comes only through onerror makes
 * loadSound() reject with the message in audio.error.
 */
import { expect, test, vi } from 'vitest';
import { loadSound } from './sound';

test('a sound that breaks before it is heard is none, though play() never says so', async () => {
  class Broken {
    error = { message: 'It can’t be decoded' };
    onerror = () => {};
    play() {
      setTimeout(() => this.onerror());
      return new Promise(() => {});
    }
  }
  vi.stubGlobal('Audio', Broken);
  await expect(loadSound('/broken.mp3')).rejects.toThrow('It can’t be decoded');
});
