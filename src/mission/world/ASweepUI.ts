/*
 * Shows a stage's possible drops, the sweep team, the experience and the energy that the chosen
 * number of sweeps costs. initilize stores the stage and fills every part; after that the count
 * buttons lead to setAmount, which limits the count and rewrites the labels that depend on it. The
 * team is read from LordProxy on each refresh, so whoever changes it there must call refreshTeam.
 * Subclasses supply the skin and its labels.
 */
import type { Container } from "pixi.js";
import { CommonText } from "../../config/CommonText";
import type { DropInforVO } from "../../config/goods/DropInforVO";
import { TEAM } from "../../config/hero/team";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import type { StageVO } from "../../model/campaign/StageVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { DropItem } from "../../ui/items/DropItem";
import { patronText } from "../patronText";
import { SweepTeamItem } from "./SweepTeamItem";

const DROPS = 10;

/** How often to sweep, with whom, and what for. */
export abstract class ASweepUI<Stage extends StageVO = StageVO> extends LayoutEUI {
    /**
     * These fields are declared without being initialised, because the super constructor has
     * already filled them from the skin when the constructor below uses them.
     */
    declare readonly btnAdd: Button;
    declare readonly btnReduce: Button;
    declare readonly btnAll: Button;
    declare readonly btnSD: Button;
    declare readonly btnClose: Image;

    vo!: Stage;
    amount = 0;
    readonly sweepList: SweepTeamItem[];
    private readonly _drops: DropItem[];

    constructor(skin: string) {
        super(skin);
        this.initCountTouch([this.btnAdd, this.btnReduce]);
        this.initBtnTouch([this.btnAll, this.btnSD]);
        this.initDisplayTouch([this.btnClose]);
        this._drops = this.layoutDrops();
        this.sweepList = Array.from({ length: TEAM }, (_, index) => {
            const item = this.addChild(new SweepTeamItem());
            item.position.set(494 + 65 * index, 162);
            // The event does not say which place was tapped: a tap on any of them opens the choice
            // of the whole team.
            item.on("pointertap", () => EventManager.dispatchPanelEvent(this, "selectItem"));
            return item;
        });
    }

    protected abstract get texts(): Readonly<Record<"amount" | "energy" | "lordExp" | "heroExp", Label>>;

    private layoutDrops(): DropItem[] {
        return Array.from({ length: DROPS }, (_, index) => {
            const item = this.addChild(new DropItem(index));
            item.shrinkTo(0.75);
            // Two rows of five: index 7 is column 2 of row 1, at x 277 and y 217.
            item.position.set(149 + 64 * (index % 5), 153 + 64 * Math.floor(index / 5));
            return item;
        });
    }

    initilize(stage: Stage): void {
        this.vo = stage;
        this.showDrop(stage.baseInfo.dropInfo!);
        this.refreshTeam();
        // Needs vo to be set, as the cost per sweep comes from it; false keeps the opening silent.
        this.setAmount(1, false);
        const [lordExp, heroExp] = stage.baseInfo.expMulti!;
        this.texts.lordExp.textFlow = Lang.load(CommonText.LORD_EXP, null, lordExp.v) + patronText(lordExp.v);
        this.texts.heroExp.textFlow = Lang.load(CommonText.HERO_EXP, null, heroExp.v) + patronText(heroExp.v);
    }

    showDrop(drop: DropInforVO): void {
        this._drops.forEach((item, index) => {
            // Items past the last id get null. With three ids, items 0 to 2 get the drop and the
            // other seven are emptied.
            item.data = index < drop.idArr.length ? drop : null;
        });
    }

    refreshTeam(): void {
        const { sweep, vo } = LordProxy.instance;
        for (const [index, item] of this.sweepList.entries()) item.initData(vo.hero.getVO(sweep[index]));
    }

    setAmount(value: number, sound = true): void {
        const { texts, vo } = this;
        const energy = LordProxy.instance.curEnergy.v;
        const most = Math.floor(energy / vo.energy);
        // The upper limit is applied last and so beats the minimum of 1. With 20 energy and a cost
        // of 6, most is 3 and a value of 5 becomes 3, for a total of 18. With 5 energy, most and
        // amount are 0, and the total of 0 disables the button.
        this.amount = Math.min(Math.max(value, 1), most);
        const total = this.amount * vo.energy;
        texts.amount.text = `${this.amount}/${most}`;
        texts.energy.text = `${total}/${energy}`;
        texts.energy.textColor = energy >= total ? Ink.good : Ink.lack;
        this.btnSD.enabled = total > 0 && energy >= total;
        if (sound) SoundManager.audio.play("AUDIO_ADD");
    }

    setAll(): void {
        // setAmount cuts infinity down to the most that the energy allows.
        this.setAmount(Number.POSITIVE_INFINITY);
    }

    protected override onDown(part: Container): void {
        if (part === this.btnAdd) this.setAmount(this.amount + 1);
        else if (part === this.btnReduce) this.setAmount(this.amount - 1);
        else if (part === this.btnAll) this.setAll();
        else super.onDown(part);
    }
}
