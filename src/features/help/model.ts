import { domain, flag, text } from '../../runtime/objects';

/** Which part of the help and contact screens is shown. */
export class Help extends domain('Main.Help') {
  IsFeedback = flag;
  IsChat = flag;
  IsFaq = flag;
  IsSupport = flag;
  isContactUs = flag;
  widgetVisible = flag;
  UrlHolder = text;
}
