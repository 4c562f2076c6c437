import { testScreens } from './tapTwice';

testScreens(4);
