import { testScreens } from './tapTwice';

testScreens(2);
