export { NotBuiltYet as RestoreETHWallet } from '@/services/navigation/NotBuiltYet';
