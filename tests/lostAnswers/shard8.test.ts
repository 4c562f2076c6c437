import { testScreens } from './loseAnswers';

testScreens(8);
