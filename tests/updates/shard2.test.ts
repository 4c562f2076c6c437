import { testScreens } from './keepChoices';

testScreens(2);
