import { useNavigation } from '@react-navigation/native';
import { type ComponentProps, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import type { SavingsPlanFormValues } from '../routes';
import { SavingsPlanDetailsForm, type SavingsPlanFormState } from './SavingsPlanDetailsForm';
import { SavingsPlanPage } from './SavingsPlanPage';

type SavingsPlanDetailsPageProps = Omit<
  ComponentProps<typeof SavingsPlanDetailsForm>,
  'onStateChange' | 'isSubmitted'
> & {
  header: string;
  submitLabel: string;
  onSubmit: (savingsPlan: SavingsPlanFormValues) => void;
};

/** The form of a new and of an existing plan. */
export function SavingsPlanDetailsPage({ header, submitLabel, onSubmit, ...formProps }: SavingsPlanDetailsPageProps) {
  const { goBack } = useNavigation();
  const scrollView = useRef<ScrollView>(null);
  const [form, setForm] = useState<SavingsPlanFormState>();
  const [isSubmitted, setIsSubmitted] = useState(false);
  const submit = () => {
    setIsSubmitted(true);
    if (form?.isValid) onSubmit({ ...form.values, startDate: form.values.startDate.toISOString() });
    else scrollView.current?.scrollTo({ y: 0 }); // to the amount, the one field that can be wrong
  };
  return (
    <SavingsPlanPage
      pageHeader={header}
      goBack={goBack}
      scrollViewProps={{ ref: scrollView }}
      action={{ children: submitLabel, onPress: submit }}
    >
      <SavingsPlanDetailsForm {...formProps} onStateChange={setForm} isSubmitted={isSubmitted} />
    </SavingsPlanPage>
  );
}
