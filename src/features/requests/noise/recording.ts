import { create, remove } from '../../../runtime';
import { Multiple_Attachments, type Root } from '../model';
import { NF_RET_Attachments } from '../problem/photos';

/** The latest recording goes with the report, in place of the one before. */
export function keepRecording(report: Root) {
  remove(...NF_RET_Attachments(report));
  const { base64, base64_type, ImageName } = report;
  if (base64) create(Multiple_Attachments, { base64, base64_type, ImageName, Multiple_Attachments_Root: report });
}
