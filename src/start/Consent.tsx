import { screen, useOnReturn, useSource } from '../kit/home';
import type { ForcePrivacy } from './model';
import { NF_CheckPP } from './privacy';

/** Holds the person until they have read the terms and the privacy policy and agreed to both. */
export default screen(function Consent() {
  const force = useSource(NF_CheckPP);
  useOnReturn(async () => {
    const { forceprivacy } = await NF_CheckPP();
    if (force) force.forceprivacy = forceprivacy;
  });
  const Form = useSource(loadForm, force?.forceprivacy ? force : undefined);
  return force?.forceprivacy && Form ? <Form.default of={force} /> : null;
});
/** Most people have agreed long ago. */
async function loadForm(_: ForcePrivacy) {
  const [form] = await Promise.all([import('./ConsentForm'), import('../theme/rest')]);
  return form;
}
