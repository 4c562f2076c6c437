import { testScreens } from './loseAnswers';

testScreens(2);
