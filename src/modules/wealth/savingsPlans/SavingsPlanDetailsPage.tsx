import { useNavigation } from '@react-navigation/native';
import { type ComponentProps, useState } from 'react';
import type { SavingsPlanFormValues } from '../routes';
import { tidyEuros } from './amount';
import { SavingsPlanDetailsForm, type SavingsPlanFormState } from './SavingsPlanDetailsForm';
import { SavingsPlanPage } from './SavingsPlanPage';

type SavingsPlanDetailsPageProps = Omit<ComponentProps<typeof SavingsPlanDetailsForm>, 'onStateChange' | 'onSubmit'> & {
  header: string;
  submitLabel: string;
  onSubmit: (savingsPlan: SavingsPlanFormValues) => void;
};

/** The form of a new and of an existing plan. */
export function SavingsPlanDetailsPage({ header, submitLabel, onSubmit, ...formProps }: SavingsPlanDetailsPageProps) {
  const { goBack } = useNavigation();
  const [form, setForm] = useState<SavingsPlanFormState>();
  return (
    <SavingsPlanPage
      pageHeader={header}
      goBack={goBack}
      action={{ children: submitLabel, onPress: () => form?.submit() }}
    >
      <SavingsPlanDetailsForm
        {...formProps}
        onStateChange={setForm}
        onSubmit={(values) =>
          onSubmit({ ...values, amount: tidyEuros(values.amount), startDate: values.startDate.toISOString() })
        }
      />
    </SavingsPlanPage>
  );
}
