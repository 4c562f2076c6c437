import { testScreens } from './keepChoices';

testScreens(1);
