// What tests and `npm run look` ask of the server besides the API itself: POST /control with { action, … }.
import { clock } from './clock';
import { addFault, clearFaults, type Fault } from './faults';
import { addCustomer, type NewCustomer, startOver } from './ledger';

type Command =
  | { action: 'reset' }
  | ({ action: 'customer' } & NewCustomer)
  | ({ action: 'fault' } & Fault)
  | { action: 'clearFaults' }
  | { action: 'clock'; stopAt?: string; advance?: number };

export function control(command: Command) {
  switch (command.action) {
    case 'reset':
      clearFaults();
      clock.run();
      startOver();
      return {};
    case 'customer': {
      const { action: _, ...given } = command;
      const { id, email } = addCustomer(given);
      return { id, email, password: given.password ?? 'Corvane-demo-1' };
    }
    case 'fault': {
      const { action: _, ...fault } = command;
      addFault(fault);
      return {};
    }
    case 'clearFaults':
      clearFaults();
      return {};
    case 'clock':
      if (command.stopAt) clock.stopAt(Date.parse(command.stopAt));
      if (command.advance) clock.advance(command.advance);
      return { now: clock.iso() };
  }
}
