import { testScreens } from './loseAnswers';

testScreens(4);
