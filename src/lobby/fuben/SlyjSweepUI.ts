import type { SlyjInforVO } from "../../config/campaign/SlyjInforVO";
import { SldSweepUI } from "./SldSweepUI";

export class SlyjSweepUI extends SldSweepUI {
    /** The floor to sweep. */
    info!: SlyjInforVO;
}
