import type { ReactNode } from 'react';
import { part } from '../../kit';
import { Card, Facts } from '../../layouts';
import type { Pair } from '../../runtime';
import { timeOf } from './entries';
import type { ServiceCard_Details } from './model';

const both = (en = '', ar = ''): Pair => [en, ar];

interface Props {
  of: ServiceCard_Details;
  /** A control beside its name. */
  more?: ReactNode;
  children?: ReactNode;
}
/** What a service is for, how long it takes and who serves it. */
export const ServiceDetails = part(({ of, more, children }: Props) => (
  <Card title={both(of.TitleEN, of.TitleAR)} note={both(of.DescriptionEN, of.DescriptionAR)} more={more}>
    <Facts
      of={[
        [['Time to serve', 'مدة الإنجاز'], timeOf({ sla: of.SLA_EN }) ?? both(of.SLA_EN, of.SLA_AR)],
        [['Department', 'الإدارة'], both(of.DepartmentEN, of.DepartmentAR)],
      ]}
    />
    {children}
  </Card>
));
