import { otherTopics, questionsIn, topicsIn } from '../../advice';
import type { Question, Topic } from '../../advice/telling';

// What the assistant says stands in each feature's advice.ts.

export const agent: Topic = {
  name: ['Agent', 'موظف'],
  words: 'person human somebody talk speak complaint suggestion شخص إنسان التحدث شكوى اقتراح',
};

export const mainMenu: Topic = {
  name: ['Main Menu', 'قائمة'],
  words: 'menu start help القائمة الرئيسية مساعدة',
  says: ['What can I help you with?', 'كيف يمكنني مساعدتك؟'],
  leadsTo: [
    { name: ['Service centres', 'مراكز الخدمة'], leadsTo: topicsIn('centres') },
    { name: ['Fees and payments', 'الرسوم والدفع'], leadsTo: topicsIn('money') },
    { name: ['Waste and cleaning', 'النفايات والنظافة'], leadsTo: topicsIn('waste') },
    { name: ['Parks and beach', 'الحدائق والشاطئ'], leadsTo: topicsIn('parks') },
    { name: ['Pets', 'الحيوانات الأليفة'], leadsTo: topicsIn('pets') },
    { name: ['Land and building', 'الأراضي والبناء'], leadsTo: topicsIn('land') },
    agent,
  ],
};

const withinMenus = (topic: Topic): Topic[] => [topic, ...(topic.leadsTo ?? []).flatMap(withinMenus)];
export const inMenus = withinMenus(mainMenu);
const asTopic = ([name, says, words]: Question): Topic => ({ name, words, says });
export const topics = [...inMenus, ...otherTopics, ...[...questionsIn('paying'), ...questionsIn('requests')].map(asTopic)];
/** Answered only to who asks as the help centre does: by their words they would come in place of the topics. */
export const questionsOfHelp = questionsIn('services').map(asTopic);
