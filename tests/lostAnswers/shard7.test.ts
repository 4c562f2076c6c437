import { testScreens } from './loseAnswers';

testScreens(7);
