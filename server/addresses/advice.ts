import type { Advice } from '../advice/telling';

export const advice: Advice = {
  questions: {
    // oxfmt-ignore
    requests: [
      [['What is a geo-address?', 'ما العنوان الجغرافي؟'], ['The ten digits on the plate beside the door of every building. They lead us straight to it.', 'الأرقام العشرة على اللوحة بجانب باب كل مبنى، وهي تقودنا إليه مباشرة.']],
    ],
  },
};
