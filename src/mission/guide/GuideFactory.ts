/*
 * Makes the guide for an unlocked feature and, from the first field of a script step, the command
 * that carries it out.
 */
import type { UnlockInforVO } from "../../config/progress/UnlockInforVO";
import type { AGuideCmd } from "./AGuideCmd";
import type { AGuideObj } from "./AGuideObj";
import { Cmd_Click_Npc_UI } from "./Cmd_Click_Npc_UI";
import { Cmd_Click_UI } from "./Cmd_Click_UI";
import { Cmd_Show_Dialog } from "./Cmd_Show_Dialog";
import { Cmd_Show_Dressed } from "./Cmd_Show_Dressed";
import { Cmd_Show_Unlock_Tip } from "./Cmd_Show_Unlock_Tip";
import { Guide_Unlock_Obj } from "./Guide_Unlock_Obj";

/**
 * Functions rather than finished commands, as each step needs its own object and is created again
 * when a guide goes back.
 */
const COMMANDS: Record<string, () => AGuideCmd> = {
    1: () => new Cmd_Show_Dialog(),
    2: () => new Cmd_Show_Unlock_Tip(),
    3: () => new Cmd_Click_Npc_UI(),
    4: () => new Cmd_Show_Dressed(),
};

/** Makes guides and the commands of their scripts. */
export class GuideFactory {
    static newGuideObj(_row: UnlockInforVO): AGuideObj {
        return new Guide_Unlock_Obj();
    }

    static newGuidCmd(type: string): AGuideCmd {
        // Type 0 has no entry, so "0&WorldUI&0&btnClose" becomes a Cmd_Click_UI, as does an
        // unknown type.
        return COMMANDS[type]?.() ?? new Cmd_Click_UI();
    }
}
