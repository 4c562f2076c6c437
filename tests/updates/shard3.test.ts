import { testScreens } from './keepChoices';

testScreens(3);
