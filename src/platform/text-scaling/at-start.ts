// To be imported before anything else that draws: some packages take hold of Text as they load.
import { configureTextProps } from '.';

configureTextProps();
