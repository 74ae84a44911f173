/*
 * Puts a notice over the app for as long as a flag is true, with a message and, given a caption, a
 * button that runs an action. The flag alone decides whether it is up; pressing the button doesn't
 * close it. When the flag falls, the notice stays mounted a little longer so that it can be seen
 * leaving.
 */
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { Modal, part } from '../../kit/home';
import { Rising } from '../../kit/Rising';
import { Touchable } from '../../kit/Touchable';
import { ink, look, percentOfHeight, percentOfWidth, white } from '../../theme';
import { useAction, useStyles, type Action, type Attribute, type Style } from '../widget';

interface Properties {
  /** The notice is up while this is true. */
  forceupdate: Attribute<boolean>;
  infoMessage?: string;
  /** Without a caption there is no button. */
  buttonTitle?: string;
  onClick?: Action;
  style?: Style;
}
const defaults = {
  container: {
    width: percentOfWidth(100) - 40,
    padding: 35,
    borderRadius: 20,
    backgroundColor: white,
    alignItems: 'center',
    shadowColor: '#000000',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.25,
    shadowRadius: 8,
    elevation: 5,
  },
  infoMessage: { fontSize: 15, textAlign: 'center', color: ink },
  button: { marginTop: 20, minHeight: 44, paddingHorizontal: 24, borderRadius: 20, justifyContent: 'center', backgroundColor: '#c2410c' },
  buttonTitle: { fontWeight: 'bold', textAlign: 'center', color: white },
} as const;

/**
 * In milliseconds: how long the notice is still drawn after the flag has fallen.
 */
const slidingOut = 250;

/** Holds the app until it has been updated. Nothing in it takes the notice off. */
export const QzCustomModelForceUpdate = part(function QzCustomModelForceUpdate({
  forceupdate,
  infoMessage = '',
  buttonTitle,
  onClick,
  style,
}: Properties) {
  const styles = useStyles(defaults, style);
  const run = useAction(onClick);
  // Only a real true raises the notice; a value that is undefined leaves it down.
  const isUp = forceupdate.value === true;
  // Lags behind isUp on the way down only, which gives Rising time to play its leaving.
  const [isDrawn, draw] = useState(isUp);
  useEffect(() => {
    if (isUp) return draw(true);
    const gone = setTimeout(() => draw(false), slidingOut);
    // If the flag rises again within the 250 ms, this stops the old timer, which would otherwise
    // mark the notice as no longer drawn.
    return () => clearTimeout(gone);
  }, [isUp]);
  // Both are asked: isUp shows the notice in the very render in which the flag rises, before the
  // effect has run, and isDrawn keeps it during the slide out.
  if (!isUp && !isDrawn) return null;
  return (
    <Modal label={[infoMessage, infoMessage]} look="">
      <Rising from={percentOfHeight(100)} isLeaving={!isUp} style={styles.container}>
        <Text style={[look('Text').text, styles.infoMessage]}>{infoMessage}</Text>
        {!!buttonTitle && (
          <Touchable role="button" style={styles.button} onPress={run}>
            <Text style={[look('Text').text, styles.buttonTitle]}>{buttonTitle}</Text>
          </Touchable>
        )}
      </Rising>
    </Modal>
  );
});
