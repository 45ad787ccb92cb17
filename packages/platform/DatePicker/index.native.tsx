import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { DateWheel as Wheel, OpenDateDialog } from './types';

export const DateWheel: Wheel = ({ onChange, ...options }) => (
  <DateTimePicker display="spinner" onValueChange={(_event, date) => onChange(date)} {...options} />
);

export const openDateDialog: OpenDateDialog = ({ isSpinner, onChange, ...options }) =>
  DateTimePickerAndroid.open({
    display: isSpinner ? 'spinner' : 'default',
    onValueChange: (_event, date) => onChange(date),
    ...options,
  });
