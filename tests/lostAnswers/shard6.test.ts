import { testScreens } from './loseAnswers';

testScreens(6);
