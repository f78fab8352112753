/*
 * Shows a rival before the fight: name and level, the four columns of his stance, both teams, and
 * what a win or a loss is worth. The constructor builds the places once, and initilize refills
 * them for whichever rival is opened next. Taps on the two buttons are handled by DuelEnterPanel.
 */
import { TEAM } from "../../config/hero/team";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { DuelRivalVO } from "../../model/duel/DuelRivalVO";
import { duelGain, duelLoss } from "../../model/duel/duelStakes";
import { fill, lay } from "../lay";
import { Duel_Stance_Enemy_Item } from "./Duel_Stance_Enemy_Item";
import { DuelEnterItem } from "./DuelEnterItem";

export class DuelEnterUI extends LayoutEUI {
    declare readonly btnEnter: Box;
    declare readonly btnClose: Image;
    declare readonly txtName: Label;
    declare readonly txtWin: Label;
    declare readonly txtLose: Label;
    private readonly stance: readonly Duel_Stance_Enemy_Item[];
    private readonly main: readonly DuelEnterItem[];
    private readonly second: readonly DuelEnterItem[];

    constructor() {
        super("DUEL_ENTER_UI");
        // The rival looks to the left: his rearmost column stands at the right.
        this.stance = lay(
            4,
            this,
            i => new Duel_Stance_Enemy_Item(i),
            i => [219 - 62 * i, 435],
        );
        // Places stand 113 apart, so the third is at 339 + 113 * 2 = 565. The second team uses the
        // same columns, 191 lower.
        this.main = lay(
            TEAM,
            this,
            () => new DuelEnterItem(),
            i => [339 + 113 * i, 72],
        );
        this.second = lay(
            TEAM,
            this,
            () => new DuelEnterItem(),
            i => [339 + 113 * i, 263],
        );
        this.initDisplayTouch([this.btnEnter, this.btnClose]);
    }

    initilize(rival: DuelRivalVO): void {
        const { level, nickname, teamMain, teamFu } = rival;
        this.txtName.text = `Lv${level}\n${nickname}`;
        for (const item of this.stance) item.initData(rival);
        fill(this.main, teamMain);
        fill(this.second, teamFu);
        // Both ends of the possible gain are computed. Gains of 10 and 15 read "10~15", while two
        // equal gains of 10 read just "10".
        const [least, most] = [duelGain(rival, 1), duelGain(rival, 0)];
        this.txtWin.text = most > least ? `${least}~${most}` : String(least);
        this.txtLose.text = String(duelLoss(rival));
    }
}
