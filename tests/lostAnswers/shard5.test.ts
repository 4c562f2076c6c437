import { testScreens } from './loseAnswers';

testScreens(5);
