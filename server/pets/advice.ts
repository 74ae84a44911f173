import { service, type Advice } from '../advice/telling';

export const advice: Advice = {
  menus: {
    pets: [
      service(
        '103',
        ['Register a pet', 'تسجيل حيوان أليف'],
        [
          'You need its vaccination card, its microchip number and your identity card.',
          'المستندات المطلوبة: بطاقة التطعيم ورقم الشريحة الإلكترونية وبطاقة الهوية.',
        ],
      ),
      service('104', ['Vaccination', 'التطعيم']),
      service('156', ['Lost pet', 'حيوان أليف مفقود']),
      { name: ['Nearest vet clinic', 'أقرب عيادة بيطرية'], words: 'doctor animal hospital طبيب حيوان قريب', nearest: 'clinic' },
    ],
  },
};
