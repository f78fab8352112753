/*
 * Draws the duel lobby: the ranking, the day's rivals, the player's stance and teams, the chest,
 * the countdown and the tries left. The constructor builds all places once; initilize fills
 * everything, and the smaller show methods let DuelPanel redraw single parts. Data is read from
 * the proxies at each redraw. Tapping a rival sends an event to the panel, whereas swapping
 * columns of the stance is handled here from start to end.
 */
import { CommonText } from "../../config/CommonText";
import { TEAM } from "../../config/hero/team";
import { Countdown } from "../../config/ids/Countdown";
import { Counter } from "../../config/ids/Counter";
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import type { TextID } from "../../core/texts";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { DuelBoxProxy } from "../../model/duel/DuelBoxProxy";
import { DuelProxy } from "../../model/duel/DuelProxy";
import { GoodProxy } from "../../model/good/GoodProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { HelpTip } from "../../ui/tips/HelpTip";
import { fill, lay } from "../lay";
import { DuelRankItem } from "./DuelRankItem";
import { DuelRivalItem } from "./DuelRivalItem";
import { DuelScrollTeamItem } from "./DuelScrollTeamItem";
import { DuelStanceItem } from "./DuelStanceItem";
import { DuelText } from "./DuelText";
import { showHeroes } from "./showHeroes";

const GAP = 85;
/**
 * Two rivals stand above three, shifted by 70, half of the 140 between neighbours. The length of
 * this table also sets how many items are built.
 */
const RIVAL_PLACES = [
    [70, 0],
    [210, 0],
    [0, 156],
    [140, 156],
    [280, 156],
] as const;

/** The duel's lobby. */
export class DuelUI extends LayoutEUI {
    declare readonly btnHelp: Image;
    declare readonly groupLeft: Box;
    declare readonly groupMid: Box;
    declare readonly groupBtm: Box;
    declare readonly groupTeam: Box;
    declare readonly btnMoney: Image;
    declare readonly btnClose: Image;
    declare readonly btnAdd: Image;
    declare readonly btnTime: Image;
    declare readonly btnReward: Image;
    declare readonly btnShop: Image;
    declare readonly btnBox: Box;
    declare readonly btnTeam: Button;
    declare readonly imgBox: Image;
    declare readonly imgBoxTip: Image;
    declare readonly txtBox: Label;
    declare readonly txtMine: Label;
    declare readonly txtTip: Label;
    declare readonly txtTime: Label;
    declare readonly txtMoney: Label;
    declare readonly txtNum: Label;
    declare readonly txtBR: Label;
    /**
     * This row and the next are fetched once and read again at each redraw, so the numbers shown
     * are those of the moment.
     */
    private readonly entries = MarkProxy.instance.row(Counter.DUEL_ENTRIES);
    private readonly time = TimeProxy.instance.row(Countdown.DUEL_RIVALS);
    private readonly ranks: readonly DuelRankItem[];
    private readonly rivals: readonly DuelRivalItem[];
    private readonly stance: readonly DuelStanceItem[];
    private readonly main: readonly DuelScrollTeamItem[];
    private readonly second: readonly DuelScrollTeamItem[];
    /**
     * The remaining time last drawn. It starts at -1 so that a first value of 0 or more differs
     * from it and is drawn.
     */
    private shownTime = -1;

    constructor() {
        super("DUEL_UI", true);
        HelpTip.create(this.btnHelp, Lang.load(DuelText.HELP));
        // Ten rows, 28 apart: the first at a height of 49, the last at 49 + 28 * 9 = 301.
        this.ranks = lay(
            10,
            this.groupLeft,
            () => new DuelRankItem(),
            i => [15, 49 + 28 * i],
        );
        this.rivals = lay(
            RIVAL_PLACES.length,
            this.groupMid,
            () => new DuelRivalItem(),
            i => RIVAL_PLACES[i],
        );
        // The index goes into each item as well as into its position, so column 0, the rearmost,
        // stands at the left and column 3 at 17 + 75 * 3 = 242.
        this.stance = lay(
            4,
            this.groupBtm,
            i => new DuelStanceItem(i),
            i => [17 + 75 * i, 40],
        );
        this.main = lay(
            TEAM,
            this.groupTeam,
            () => new DuelScrollTeamItem(),
            i => [26 + GAP * i, 9],
        );
        // Both teams share one group and one height; the second starts at 480, to the right of the
        // main team.
        this.second = lay(
            TEAM,
            this.groupTeam,
            () => new DuelScrollTeamItem(),
            i => [480 + GAP * i, 9],
        );
        // The handler gets the item and not its rival, because the rival in it changes whenever
        // the list is filled again.
        for (const item of this.rivals) item.on("pointertap", () => this.selectRival(item));
        for (const item of this.stance) item.on("pointertap", () => this.selectPos(item));
        const { btnMoney, btnClose, btnAdd, btnTime, btnReward, btnShop, btnBox } = this;
        this.initDisplayTouch([btnMoney, btnClose, btnAdd, btnTime, btnReward, btnShop, btnBox]);
        this.initBtnTouch([this.btnTeam]);
    }

    initilize(): void {
        const { rankList, rankNum } = DuelProxy.instance;
        fill(this.ranks, rankList);
        // The player's own standing and score are written only here, so they change when the lobby
        // is shown anew and not with the partial redraws.
        this.txtMine.text = Lang.load(DuelText.STANDING, null, rankNum, MarkProxy.instance.getValue(Counter.DUEL_SCORE));
        this.showTop();
        this.showRival();
        this.showRight();
        this.showBox();
        this.refreshStance();
        this.showTeam();
    }

    showTop(): void {
        this.txtMoney.text = String(GoodProxy.instance.getNum(Good.INGOT));
    }

    showRival(): void {
        const { list, isLockTime, canBattle } = DuelProxy.instance;
        fill(this.rivals, list);
        // Closed hours take precedence: even with rivals left to fight, the tip then gives the
        // hours. Only during opening hours does it matter whether a battle is possible.
        if (isLockTime) this.showTip(DuelText.HOURS, Ink.bad);
        else if (canBattle) this.showTip(DuelText.CHOOSE_RIVAL, Ink.good);
        else this.showTip(DuelText.NO_RIVAL, Ink.accent);
    }

    private showTip(textID: TextID, colour: Ink): void {
        this.txtTip.text = Lang.load(textID);
        this.txtTip.textColor = colour;
    }

    showRight(): void {
        this.txtNum.text = Lang.load(CommonText.TRIES_LEFT, null, this.entries.leftNum);
    }

    showTime(): void {
        const { leftTime } = this.time;
        // DuelPanel calls this from its update, so the text is rebuilt only when the remaining
        // time has changed.
        if (leftTime === this.shownTime) return;
        this.shownTime = leftTime;
        this.txtTime.text = Lang.load(DuelText.NEW_RIVALS_IN, null, TxtUtils.convertTimeMS(leftTime, true));
    }

    /**
     * Also called when the team window closes after a change, so both rows and the power are read
     * afresh.
     */
    showTeam(): void {
        const { duelMain, duelFu } = LordProxy.instance;
        this.txtBR.text = Lang.load(DuelText.POWER, null, DuelProxy.instance.curBR);
        showHeroes(this.main, duelMain);
        showHeroes(this.second, duelFu);
    }

    showBox(): void {
        const { isAllGet, canGet, maxWinNum, markWin } = DuelBoxProxy.instance;
        this.imgBox.source = isAllGet ? "IMG_BOX_OPEN_png" : "IMG_BOX_CLOSE_png";
        // The wins are capped for display: 12 wins with a maximum of 10 read "10/10", and 4 wins
        // read "4/10".
        this.txtBox.text = `${Math.min(maxWinNum, markWin.cur.v)}/${maxWinNum}`;
        // The mark shows that a chest can be collected now, independently of the open or closed
        // picture.
        this.imgBoxTip.visible = canGet;
    }

    refreshStance(): void {
        for (const item of this.stance) item.refresh();
    }

    private selectRival({ rival }: DuelRivalItem): void {
        // An empty item or a beaten rival sends nothing, so the panel can count on getting a rival
        // who is still to be fought.
        if (rival && !rival.isFinish) EventManager.dispatchPanelEvent(this, "selectRival", rival);
    }

    /** Tapping two columns one after the other swaps their troops. */
    private selectPos(item: DuelStanceItem): void {
        // The first tap is remembered by the chosen item itself, so the search tells which tap
        // this is. At most one item is chosen, since a second tap either clears the choice or
        // swaps.
        const chosen = this.stance.find(one => one.isChoose);
        if (!chosen) {
            item.isChoose = true;
            SoundManager.audio.play("AUDIO_CLICK");
        } else if (chosen === item) {
            // Tapping the same column again takes the choice back and leaves the stance as it was.
            item.isChoose = false;
            SoundManager.audio.play("AUDIO_CANCEL");
        } else {
            // The swap is made in the model first; the refresh then reads the new names and clears
            // the choice, so the next tap begins a new pair. With column 0 chosen and column 2
            // tapped, a stance of 0, 1, 2, 3 becomes 2, 1, 0, 3.
            LordProxy.instance.swapStance(chosen.index, item.index);
            this.refreshStance();
            SoundManager.audio.play("AUDIO_SWITCH");
        }
    }
}
