/*
 * Answers the app's requests for help texts: common questions by group, the terms and the privacy
 * policy. The list of groups gives each id as AppId, and the actions for the questions and their
 * count take it back to find the group. The pages and settings of the happiness meter and of the
 * outside sites are joined in here as well.
 */
import * as model from '../../src/features/help/model';
import { FAQCommonNP, FAQMainNP, PrivacyPolicy_2, TermsAndCondition_2 } from '../../src/features/help/model';
import { create } from '../../src/runtime/objects';
import { answers, type Feature } from '../serve';
import { policy, terms } from './policies';
import * as happiness from './happiness';
import { numbers } from './numbers';
import * as outside from './outside';
import { groups } from './questions';

/**
 * Gives undefined for a missing or unknown id, which the callers turn into an empty list or 0.
 */
const groupNamed = (id?: string) => groups.find(group => group.id === id);

export const actions = answers(model, {
  // Names are pairs, with English first and Arabic second.
  Sub_FAQMain: () => groups.map(({ id, name }) => create(FAQMainNP, { AppId: id, AppType: name[0], AppTypeAr: name[1] })),
  Sub_FAQCommon: ({ AppId }) =>
    groupNamed(AppId)?.questions.map(([question, answer]) =>
      create(FAQCommonNP, { QuestionEN: question[0], QuestionAR: question[1], AnswerEN: answer[0], AnswerAR: answer[1] }),
    ) ?? [],
  Sub_FAQCount: ({ AppId }) => groupNamed(AppId)?.questions.length ?? 0,

  GET_UIPURL: () => outside.platform,

  TC_RetM: () => terms.map(entry => create(TermsAndCondition_2, entry)),
  PP_RetM: () => policy.map(entry => create(PrivacyPolicy_2, entry)),
});
export const pages: Feature['pages'] = { ...happiness.pages, ...outside.pages };
export const secrets = happiness.secrets;
/**
 * The contact details come after the spreads, so they win if a name occurs twice.
 */
export const settings = {
  ...happiness.settings,
  ...outside.settings,
  'CommonModule.Contact_Us': numbers.contactCentre,
  'CommonModule.Telephone': numbers.cityHall,
  'CommonModule.Fax_Number': numbers.fax,
  'Main.PrivacyBreachNumber': numbers.privacy,
  'Main.PrivacyBreachMailID': 'privacy@city.example',
  'Main.PrivacyChoiceMail': 'privacy@city.example',
};
