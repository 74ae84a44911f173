/*
 * Ties the names of the instalment screens to the modules that draw them, and tells the rest of
 * the app where its types and its catalogue entry are. Callers open a screen by its exact name, so
 * the uneven spellings among the keys have to stay as they are. The English and the Arabic name of
 * a screen load the same module, and several steps of viewing a request all lead to ViewRequest.
 * Every name starts with 'Smart_Installments.', which leaveRequest relies on to find and close
 * these screens. Each import sits in a function, so nothing loads until that function is called.
 */
import type { Doors } from '../catalogue/doors';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'Smart_Installments.Add_Request_pg3_EN': () => import('./vouchers/RequestVouchers'),
  'Smart_Installments.Add_Request_AR': () => import('./vouchers/RequestVouchers'),
  'Smart_Installments.Add_Payment_Voucher_EN': () => import('./vouchers/AddPayment'),
  'Smart_Installments.Add_Payment_Voucher_AR': () => import('./vouchers/AddPayment'),
  'Smart_Installments.Unsettled_FeesFines_EN': () => import('./vouchers/Unsettled'),
  'Smart_Installments.Unsettled_FeesFines_AR': () => import('./vouchers/Unsettled'),
  'Smart_Installments.PaymentVoucher_Inquiry_EN': () => import('./vouchers/VoucherInquiry'),
  'Smart_Installments.PaymentVoucher_Inquiry_AR': () => import('./vouchers/VoucherInquiry'),
  'Smart_Installments.Installment_Details_pg4_EN': () => import('./months/NumberOfInstalments'),
  'Smart_Installments.Installment_Details_AR': () => import('./months/NumberOfInstalments'),
  'Smart_Installments.Installment_Attachment_pg5_EN': () => import('./documents/Attachments'),
  'Smart_Installments.Installment_Attachment_AR': () => import('./documents/Attachments'),
  'Smart_Installments.modify_Attachment_pg5_EN': () => import('./documents/Attachments'),
  'Smart_Installments.modify_Attachment_pg5_AR': () => import('./documents/Attachments'),
  'Smart_Installments.UploadOptions_EN': () => import('./documents/UploadOptions'),
  'Smart_Installments.UploadOption_AR': () => import('./documents/UploadOptions'),
  'Smart_Installments.select_Image_EN': () => import('./documents/SelectImage'),
  'Smart_Installments.select_Image_AR': () => import('./documents/SelectImage'),
  'Smart_Installments.Select_Document_EN': () => import('./documents/SelectDocument'),
  'Smart_Installments.select_Document_AR': () => import('./documents/SelectDocument'),
  'Smart_Installments.viewAtatchment_ID_EN': () => import('./documents/Viewer'),
  'Smart_Installments.viewAtatchment_ID_AR': () => import('./documents/Viewer'),
  'Smart_Installments.Installment_Request_pg6_EN': () => import('./plan/PaymentType'),
  'Smart_Installments.Installment_Request_AR': () => import('./plan/PaymentType'),
  'Smart_Installments.Increase_Down_Payment_EN': () => import('./plan/IncreaseDownPayment'),
  'Smart_Installments.Increase_Down_Payment_AR': () => import('./plan/IncreaseDownPayment'),
  'Smart_Installments.Installment_Distribution_pg7_EN': () => import('./plan/Distribution'),
  'Smart_Installments.Installment_Distribution_AR': () => import('./plan/Distribution'),
  'Smart_Installments.Response_Body_Draft_En': () => import('./plan/Drafted'),
  'Smart_Installments.Response_Body_Draft_AR': () => import('./plan/Drafted'),
  'Smart_Installments.Response_Body_Submit_EN': () => import('./plan/Submitted'),
  'Smart_Installments.Response_Body_Submit_AR': () => import('./plan/Submitted'),
  'Smart_Installments.View_Add_Request_pg3_EN': () => import('./existing/ViewRequest'),
  'Smart_Installments.View_Add_Request_pg3_AR': () => import('./existing/ViewRequest'),
  'Smart_Installments.ViewInstallment_Details_pg4_EN': () => import('./existing/ViewRequest'),
  'Smart_Installments.ViewInstallment_Details_pg4_AR': () => import('./existing/ViewRequest'),
  'Smart_Installments.ViewAttachment_pg5_EN': () => import('./existing/ViewRequest'),
  'Smart_Installments.ViewAttachment_pg5_AR': () => import('./existing/ViewRequest'),
  'Smart_Installments.View_Installment_Request_pg6_EN': () => import('./existing/ViewRequest'),
  'Smart_Installments.View_Installment_Request_pg6_AR': () => import('./existing/ViewRequest'),
  'Smart_Installments.View_Distribution_pg7_EN': () => import('./existing/ViewRequest'),
  'Smart_Installments.View_Distribution_pg7_AR': () => import('./existing/ViewRequest'),
  'Smart_Installments.Deleteconfirm_EN': () => import('./existing/ConfirmDeletion'),
  'Smart_Installments.Deleteconfirm_AR': () => import('./existing/ConfirmDeletion'),
};

/** Where the types of each module are declared. */
export const models = {
  Smart_Installments: [
    () => import('./model'),
    () => import('./months/model'),
    () => import('./documents/model'),
    () => import('./plan/model'),
    () => import('./existing/model'),
  ],
};

/** What it opens for the catalogue and the search, and how people look for it. */
export const doors: Doors = {
  INS: {
    name: ['Pay in instalments', 'الدفع بالتقسيط'],
    words: 'installment monthly later postpone اقساط قسط شهري لاحقا تأجيل',
    // Leads to the 'Pay' card of the hub instead of one of the screens above, so choosing this
    // entry neither creates a request nor opens one. The hub module is imported only at that
    // moment, which keeps it from loading along with this index. Because the import is awaited,
    // the promise settles after openCard has been called, and it rejects if the module cannot be
    // loaded. The name holds the English and the Arabic text in that order, while the search words
    // of both languages share one string.
    open: async () => (await import('../hub/cardHub')).openCard('Pay'),
  },
};
