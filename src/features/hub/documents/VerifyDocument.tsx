/*
 * Asks for the number and the code of a document and hands both to Api_Call. The two text boxes
 * work on one object, which the page keeps in `asked`. The next step and submitting the code box
 * run the same function, so the test for empty fields lies in Api_Call and not here.
 */
import { part, TextBox, useNew } from '../../../kit';
import { Card, NextStep, Page } from '../../../layouts';
import type { Pair } from '../../../runtime';
import { Api_Call, CreateDocObj } from './verification';

/** Whether a document is genuine: the city shows its own copy. */
export default part(({ title }: { title: Pair }) => {
  const asked = useNew(CreateDocObj);
  // Api_Call gets the object itself, so it reads what the fields hold when it runs, not what they
  // held at rendering.
  const verify = () => Api_Call(asked);
  return (
    <Page title={title} next={<NextStep text={['Verify', 'تحقق']} run={verify} />}>
      <Card
        title={['Which document?', 'أي وثيقة تريد التحقق منها؟']}
        note={['Both stand on the document.', 'تجد الرقم والرمز على الوثيقة.']}
      >
        <TextBox
          of={asked}
          at="DocumentID"
          keyboard="reference"
          max={40}
          label={['Document number', 'رقم الوثيقة']}
          placeholder={['DOC-1001', 'DOC-1001']}
        />
        <TextBox
          of={asked}
          at="DocVer"
          keyboard="reference"
          max={40}
          label={['Verification code', 'رمز التحقق']}
          placeholder={['7391', '7391']}
          submit={verify}
        />
      </Card>
    </Page>
  );
});
