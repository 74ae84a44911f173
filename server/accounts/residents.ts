import { addAccount } from '../people';
import { codeOf } from './nationalities';

/** People who can sign in from the start; the sign-on page tells whoever tries the app their passwords. */
export const hints = [
  { name: 'maryam.alhashimi', password: 'Maryam@88' },
  { name: 'yousef.karam', password: 'Yousef$91' },
  { name: 'grace.wanjiru', password: 'Grace@2026' },
];
const [maryam, yousef, grace] = hints.map(({ password }) => password);

addAccount(
  {
    identity: { UserId: 'maryam.alhashimi', IdNumber: '784-1988-4517263-1', IdExpiryDate: '19-08-2029', IdType: '1' },
    personal: {
      FirstName: 'Maryam', FatherName: 'Khalid', LastName: 'Al Hashimi', Gender: '1', DateOfBirth: '14-03-1988',
      HomePhone: '97143217788', MobileNo: '971501237788', EmailId: 'maryam.alhashimi@mail.example', NationalityID: '225',
    },
    address: { Country: '225', TolvarNo: '2846173950', UnitNo: '12', FloorNo: '3', Building: 'Palm Court', Street: 'Lighthouse Street', Area: 'Al Marsa', City: 'Varno', POBOX: '4410' },
  },
  maryam,
);
addAccount(
  {
    identity: { UserId: 'yousef.karam', IdNumber: '784-1991-7302846-5', IdExpiryDate: '02-11-2028', IdType: '1' },
    personal: {
      FirstName: 'يوسف', FatherName: 'نبيل', LastName: 'كرم', Gender: '0', DateOfBirth: '27-06-1991',
      MobileNo: '971552904416', EmailId: 'yousef.karam@mail.example', NationalityID: '225',
    },
    address: { Country: '225', UnitNo: '7', Building: 'برج الميناء', Street: 'شارع المنارة', Area: 'الميناء', City: 'فارنو', POBOX: '1180' },
  },
  yousef,
  'ar_AE',
);
addAccount(
  {
    identity: { UserId: 'grace.wanjiru', IdNumber: 'BK1460237', IdExpiryDate: '30-04-2031', IdType: '0' },
    personal: {
      FirstName: 'Grace', LastName: 'Wanjiru', Gender: '1', DateOfBirth: '09-12-1979',
      MobileNo: '971586640312', EmailId: 'grace.wanjiru@mail.example', NationalityID: codeOf('KE'),
    },
    address: { Country: '225', UnitNo: '904', FloorNo: '9', Building: 'Coral Hotel Apartments', Street: 'Marina Walk', Area: 'Al Shiraa', City: 'Varno' },
  },
  grace,
);
addAccount({
  identity: { UserId: 'sultan.almarri', IdNumber: '784-1974-2098617-3', IdExpiryDate: '11-01-2030', IdType: '1', isUAEPass: true, userID_UaePass: '5f2c9a71-sultan' },
  personal: {
    FirstName: 'Sultan', FatherName: 'Rashid', LastName: 'Al Marri', Gender: '0', DateOfBirth: '05-09-1974',
    HomePhone: '97143905521', MobileNo: '971504815521', EmailId: 'sultan.almarri@mail.example', NationalityID: '225',
  },
  address: { Country: '225', TolvarNo: '1930562847', Building: 'Villa 18', Street: 'Date Palm Road', Area: 'Al Yasmin', City: 'Varno', POBOX: '7725' },
});
