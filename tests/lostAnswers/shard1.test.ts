import { testScreens } from './loseAnswers';

testScreens(1);
