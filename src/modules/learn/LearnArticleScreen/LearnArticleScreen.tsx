export { NotBuiltYet as LearnArticleScreen } from '@/services/navigation/NotBuiltYet';
