import { testScreens } from './loseAnswers';

testScreens(3);
