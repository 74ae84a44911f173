import { open } from '../../runtime';

export const ACT_ShowBookingPage = () => open('Al_Sorvel.BookChalet_OverView');
export const ACT_ShowBookingPage_Subscription = () => open('Al_Sorvel.BookChalet_OverView');
export const ACT_ShowBookingPage_Facility = () => open('Al_Sorvel.BookChalet_OverView');
