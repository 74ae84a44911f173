import { observable, runInAction } from 'mobx';
import { followKeyboard } from '../device/keyboard';

const keyboard = observable({ isUp: false });

/** Whether the keyboard is on the screen. */
export const isKeyboardUp = () => keyboard.isUp;

/** Called once, by what stands on the screen for as long as the app runs. */
export const followKeyboardState = () => followKeyboard(isUp => runInAction(() => void (keyboard.isUp = isUp)));
