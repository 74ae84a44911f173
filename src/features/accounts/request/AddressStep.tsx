/*
 * Draws the address step: a card of fields that may be left empty, then the caller's children,
 * then the buttons. The fields write straight into the AddressDetails of the request, and apart
 * from their length limits nothing is checked here. The caller brings the submit action and its
 * caption, so the same step can end different forms, while the way back is fixed to
 * ACT_ShowPersonalDetails_Back.
 */
import type { ReactNode } from 'react';
import { Container, part, Row, Text, TextBox } from '../../../kit';
import { child, type Pair, type Screen } from '../../../runtime';
import { AddressDetails, type CreateUserRequest } from './model';
import { StepButtons } from './StepFrame';
import { ACT_ShowPersonalDetails_Back } from './steps';

/**
 * The screen is passed to submit so that the caller's action can close it.
 */
interface Props {
  request: CreateUserRequest;
  submit(here: Screen): unknown;
  caption: Pair;
  children?: ReactNode;
}

export const AddressStep = part(({ request, submit, caption, children }: Props) => {
  // The request must already have an address; the ! doesn't check this at run time.
  const address = child(request, AddressDetails)!;
  // Pairs takes its children as a pair and draws just the first two, so each use must hold exactly
  // two fields.
  return (
    <>
      <Container look="accountCard">
        <Text look="accountNote" text={['Leave out what you don’t know.', 'يمكنك ترك ما لا تعرفه فارغًا.']} />
        <TextBox of={address} at="TolvarNo" keyboard="number" max={20} label={['Geo-address number', 'رقم العنوان الجغرافي']} />
        <Pairs>
          <TextBox of={address} at="UnitNo" max={20} label={['Unit', 'الوحدة']} />
          <TextBox of={address} at="FloorNo" max={20} label={['Floor', 'الطابق']} />
        </Pairs>
        <TextBox of={address} at="Building" max={100} label={['Building', 'المبنى']} />
        <TextBox of={address} at="Street" max={100} label={['Street', 'الشارع']} />
        <TextBox of={address} at="Area" max={100} label={['Area', 'المنطقة']} />
        <Pairs>
          <TextBox of={address} at="City" max={60} label={['City', 'المدينة']} />
          <TextBox of={address} at="POBOX" keyboard="number" max={20} label={['P.O. box', 'صندوق البريد']} />
        </Pairs>
      </Container>
      {children}
      <StepButtons back={() => ACT_ShowPersonalDetails_Back(request)} next={submit} caption={caption} />
    </>
  );
});

/** Two short fields side by side. */
const Pairs = part(({ children: [first, second] }: { children: [ReactNode, ReactNode] }) => (
  <Row look="accountPair">
    <Container look="flexItem">{first}</Container>
    <Container look="flexItem">{second}</Container>
  </Row>
));
