/*
 * Draws a card with a service's title and description, then its time and department as small
 * facts, then whatever the caller puts inside. Missing texts become empty ones, and a fact without
 * text is left out.
 */
import './look';
import type { ReactNode } from 'react';
import { Icon, part, Row, Text } from '../../kit';
import { Card } from '../../layouts';
import { say, type Pair } from '../../runtime';
import { quiet } from '../../theme';
import type { IconName } from '../../theme/icons';
import { timeOf } from './entries';
import type { ServiceCard_Details } from './model';

const both = (en = '', ar = ''): Pair => [en, ar];

type Described = Pick<
  ServiceCard_Details,
  'TitleEN' | 'TitleAR' | 'DescriptionEN' | 'DescriptionAR' | 'SLA_EN' | 'SLA_AR' | 'DepartmentEN' | 'DepartmentAR'
>;
interface Props {
  of: Described;
  /** A control beside its name. */
  more?: ReactNode;
  children?: ReactNode;
}
/** What a service is for, how long it takes and who serves it. */
export const ServiceDetails = part(({ of, more, children }: Props) => (
  <Card title={both(of.TitleEN, of.TitleAR)} note={both(of.DescriptionEN, of.DescriptionAR)} more={more}>
    <Row look="serviceFacts">
      <Fact icon="clock" label={['Time to serve', 'مدة الإنجاز']} text={timeOf({ sla: of.SLA_EN }) ?? both(of.SLA_EN, of.SLA_AR)} />
      <Fact icon="building-2" label={['Department', 'الإدارة']} text={both(of.DepartmentEN, of.DepartmentAR)} />
    </Row>
    {children}
  </Card>
));

/**
 * Only the text in the current language decides whether the fact appears. For the time, an SLA_EN
 * of '5' gives '5 working days'; '2 hours' is not a plain number, so timeOf gives nothing and
 * SLA_EN and SLA_AR appear as they stand.
 */
const Fact = ({ icon, label, text }: { icon: IconName; label: Pair; text: Pair }) =>
  say(text) ? (
    <Row look="serviceFact">
      <Icon name={icon} size={18} color={quiet} label={label} />
      <Text look="note" text={text} />
    </Row>
  ) : null;
