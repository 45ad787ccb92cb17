import { useState } from 'react';
import { DatePicker } from '@kit/DatePicker';
import { LinearLayout } from '@kit/LinearLayout';
import { LibraryPage } from '../LibraryPage';

export function DateInputDemo() {
  const [date, setDate] = useState('');
  const [time, setTime] = useState('');
  const buttons = { confirmBtnText: 'Confirm', cancelBtnText: 'Cancel' };
  return (
    <LibraryPage title="Date Input">
      <LinearLayout direction="column" gap={16}>
        <DatePicker
          mode="date"
          label="Birthday"
          placeholder="Select Date"
          date={date}
          onDateChange={setDate}
          {...buttons}
        />
        <DatePicker
          mode="time"
          label="Time of birth"
          placeholder="Select Time"
          date={time}
          onDateChange={setTime}
          {...buttons}
        />
      </LinearLayout>
    </LibraryPage>
  );
}
