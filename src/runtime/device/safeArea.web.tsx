import { createContext, Fragment, useContext } from 'react';

/** A browser keeps its page clear of the edges itself. */
export const SafeAreaInsetsContext = createContext({ top: 0, right: 0, bottom: 0, left: 0 });
export const useSafeAreaInsets = () => useContext(SafeAreaInsetsContext);
export const SafeAreaRoot = Fragment;
