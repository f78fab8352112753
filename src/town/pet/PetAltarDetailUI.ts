/*
 * Shows an altar either as free, with a kind, companions and stones to choose, or as occupied,
 * with its pet, chance and time. `initilize` binds the altar, builds the companion places and then
 * calls `refresh` and `update`. Later calls of `update` follow the clock and fall back to
 * `refresh` when the breeding ends. Taps leave as panel events, and the panel reads the choices
 * back from `kind`, `joins` and `stoneItem`.
 */
import { CommonText } from "../../config/CommonText";
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { FilterUtils } from "../../core/utils/FilterUtils";
import { MethodUtils } from "../../core/utils/MethodUtils";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { GoodUtils } from "../../model/good/GoodUtils";
import { LordProxy } from "../../model/lord/LordProxy";
import type { MarkVO } from "../../model/mark/MarkVO";
import { PetAltarProxy } from "../../model/pet/PetAltarProxy";
import type { PetAltarVO } from "../../model/pet/PetAltarVO";
import type { PetGameVO } from "../../model/pet/PetGameVO";
import { StoneItem } from "../../ui/items/StoneItem";
import { PetAddItem } from "./PetAddItem";
import { PetAltarJoinItem } from "./PetAltarJoinItem";
import { PetText } from "./PetText";

/**
 * Step from the left edge of one companion place to the next.
 */
const GAP = 76;

/** An altar: the kind that is bred, the pets that keep company, the chance and the time. */
export class PetAltarDetailUI extends LayoutEUI {
    declare readonly btnClose: Image;
    declare readonly btnSpeed: Image;
    declare readonly btnOK: Button;
    declare readonly txtTitle: Label;
    declare readonly txtMoney: Label;
    declare readonly txtNeed: Label;
    declare readonly txtBar: Label;
    declare readonly txtRate: Label;
    declare readonly imgBar: Image;
    declare readonly group: Box;
    vo!: PetAltarVO;
    runs!: MarkVO;
    readonly kind = new PetAddItem();
    readonly stoneItem: StoneItem;
    joins: PetAltarJoinItem[] = [];

    constructor() {
        super("PET_ALTAR_DETAIL_UI");
        this.kind.position.set(276, 120);
        this.kind.on("pointertap", () => EventManager.dispatchPanelEvent(this, "selectPet"));
        this.addChild(this.kind);
        // The stone item shares `txtRate` with this view. `refresh` writes the label itself only
        // when a pet is on the altar, and the stone item is hidden then.
        this.stoneItem = new StoneItem(Good.HATCH_STONE, this.txtRate);
        this.stoneItem.position.set(604, 120);
        this.addChild(this.stoneItem);
        this.initDisplayTouch([this.btnClose, this.btnSpeed]);
        this.initBtnTouch([this.btnOK]);
    }

    initilize(altar: PetAltarVO, runs: MarkVO): void {
        const { baseInfo, isRunning } = altar;
        this.vo = altar;
        this.runs = runs;
        this.txtTitle.text = baseInfo.name;
        // The price takes the colour for lack when the ingots do not cover it.
        this.txtMoney.textFlow = Lang.load(
            PetText.HURRY_PRICE,
            GoodUtils.isLack(Good.INGOT, baseInfo.speedPrice) ? Ink.lack : Ink.accent,
            baseInfo.speedPrice,
        );
        this.txtNeed.visible = !isRunning;
        this.txtNeed.textFlow = Lang.load(PetText.COMPANIONS, null, this.needText(0), this.needText(1));
        // Has to come before `showJoin`, which compares the number of pets with the places made
        // here.
        this.layoutJoins();
        // Pets at work are found by the altar id they carry. A free or finished altar starts with
        // empty places.
        if (isRunning) this.showJoin(LordProxy.instance.vo.pet.list.filter(pet => pet.altar.v === baseInfo.id));
        this.refresh();
        this.update();
    }

    refresh(): void {
        const { hasPet, isRunning, petID, rate, baseInfo } = this.vo;
        this.stoneItem.visible = !hasPet;
        if (hasPet) {
            this.kind.showPet(row("pet", petID.v));
            this.txtRate.text = Lang.load(CommonText.CHANCE, null, `${rate.v}%`);
        } else {
            // Drops a kind the player has chosen, so `refresh` does not suit an altar that is
            // still being prepared; `refreshRuns` does.
            this.kind.reset();
            this.stoneItem.initilize(baseInfo.rate);
        }
        // The visible button also serves `update` as the sign that the altar was running at the
        // last refresh.
        this.btnSpeed.visible = this.txtMoney.visible = isRunning;
        this.btnOK.visible = !hasPet;
        this.refreshRuns();
    }

    /** Keeps the pets that the player has chosen. */
    refreshRuns(): void {
        this.btnOK.text = Lang.load(PetText.START_ALTAR, null, this.runs.leftStr);
        FilterUtils.gray(this.btnOK, this.runs.isFinish);
    }

    update(): void {
        const { hasPet, isRunning, leftTime, curTime, baseInfo } = this.vo;
        this.txtBar.text = isRunning ? TxtUtils.convertTimeMS(leftTime, true) : "---";
        this.imgBar.visible = hasPet;
        // With `curTime` 1800 and `needTime` 7200 the bar is a quarter full. A finished altar is
        // no longer running but keeps its pet, so its bar shows full.
        this.imgBar.scale.x = isRunning ? curTime.v / baseInfo.needTime : 1;
        // Catches the end of the breeding once: the button is still visible from before, `refresh`
        // hides it, and the next `update` passes by.
        if (this.btnSpeed.visible && !isRunning) this.refresh();
    }

    /** Shows the companions; their number must match the places. */
    showJoin(pets: readonly PetGameVO[]): void {
        if (pets.length !== this.joins.length) return;
        this.joins.forEach((join, i) => {
            join.initData(pets[i]);
        });
        // The companions now stand where the text said which ones are needed.
        this.txtNeed.visible = false;
    }

    private layoutJoins(): void {
        // Places are built anew for each altar, since their number differs; companions chosen
        // earlier go with them.
        MethodUtils.removeAllChildren(this.group);
        const count = this.vo.baseInfo.getNatureNeed(0) + this.vo.baseInfo.getNatureNeed(1);
        // Centres the row: a width of 400 and 3 places leave (400 - 228) / 2 = 86, so the places
        // start at 86, 162 and 238.
        const left = (this.group.width - GAP * count) / 2;
        this.joins = Array.from({ length: count }, (_, i) => {
            const join = new PetAltarJoinItem();
            join.scale.set(0.84);
            join.position.set(left + GAP * i, 0);
            join.on("pointertap", () => EventManager.dispatchPanelEvent(this, "selectJoin"));
            return this.group.addChild(join);
        });
    }

    private needText(nature: number): string {
        const need = this.vo.baseInfo.getNatureNeed(nature);
        // Counts free pets of this nature alone: a need of 2 with 1 free takes the colour for
        // lack.
        const short = PetAltarProxy.instance.getFreeNature(nature).length < need;
        return TxtUtils.setColor(need + Lang.PET_NATURE_NAME[nature], short ? Ink.lack : Ink.good);
    }
}
