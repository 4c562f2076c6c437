import { testScreens } from './tapTwice';

testScreens(3);
