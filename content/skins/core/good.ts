/*
 * Exports one 80 by 80 skin filled by a default cell.
 */
import { cell } from "../kitCells";
import { skin } from "../kitLayout";

export const GOOD_ITEM = skin(80, 80, cell());
