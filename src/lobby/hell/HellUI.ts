/*
 * Draws the tower's main window. The constructor builds the lasting parts, such as the reward row
 * and the team places, and initilize fills them for a floor. refreshTeam and showEnergy stand
 * apart so that HellPanel can renew just the part that changed; both read the current state from
 * the proxies.
 */
import { CommonText } from "../../config/CommonText";
import type { HellInforVO } from "../../config/campaign/HellInforVO";
import { DefineData } from "../../config/DefineData";
import { Feature } from "../../config/ids/Feature";
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { LordProxy } from "../../model/lord/LordProxy";
import { HellProxy } from "../../model/unlock/HellProxy";
import { UnlockProxy } from "../../model/unlock/UnlockProxy";
import { RewardGroup } from "../../ui/items/RewardGroup";
import { showLock } from "../../ui/showLock";
import { HellTeamItem } from "./HellTeamItem";
import { HellText } from "./HellText";

/**
 * The number of places drawn. A longer team would show only its first five heroes.
 */
const SLOTS = 5;
/**
 * The step from one place to the next, which puts them at 0, 75, 150, 225 and 300.
 */
const GAP = 75;

export class HellUI extends LayoutEUI {
    declare readonly txtTitle: Label;
    declare readonly txtTip: Label;
    declare readonly txtEnergy: Label;
    declare readonly group: Box;
    declare readonly btnTeam: Box;
    declare readonly btnEnter: Box;
    declare readonly btnCamp: Image;
    declare readonly btnPet: Image;
    declare readonly btnPack: Image;
    declare readonly btnClose: Image;
    declare readonly imgLockPack: Image;
    declare readonly imgLockPet: Image;
    declare readonly imgDotPack: Image;
    private readonly rewards: RewardGroup;
    private readonly team: readonly HellTeamItem[];

    constructor() {
        super("HELL_MAIN_UI", true);
        this.rewards = new RewardGroup(3, 375, 212, 75, 0.75, true, this.group);
        this.team = Array.from({ length: SLOTS }, (_, i) => {
            // The places are children of btnTeam, so they move with it and the row serves as one
            // button.
            const slot = this.btnTeam.addChild(new HellTeamItem());
            slot.x = GAP * i;
            return slot;
        });
        showLock(this.btnPack, this.imgLockPack, Feature.BATTLE_PACK);
        showLock(this.btnPet, this.imgLockPet, Feature.PETS);
        this.initDisplayTouch([this.btnTeam, this.btnEnter, this.btnCamp, this.btnPet, this.btnPack, this.btnClose]);
    }

    initilize({ id, isOpen, rewardList }: HellInforVO): void {
        this.refreshTeam();
        this.showEnergy();
        this.txtTitle.text = Lang.load(HellText.FLOOR, null, id);
        this.rewards.show(rewardList);
        // Not all floors need have a feature; the result is tested before its name is used.
        const feature = UnlockProxy.instance.getInfoWithHell(id);
        // A closed floor says so, whatever feature it has. An open one names its feature, and
        // without one the text is emptied, or the tip of an earlier floor would stay.
        if (!isOpen) this.txtTip.textFlow = Lang.load(CommonText.CLOSED);
        else this.txtTip.textFlow = feature ? Lang.load(HellText.FLOOR_OPENS, Ink.good, feature.name) : "";
        // Only the look is set here; HellPanel checks isOpen for itself on entering.
        FilterUtils.gray(this.btnEnter, !isOpen);
    }

    refreshTeam(): void {
        const { hero } = LordProxy.instance.vo;
        this.team.forEach((slot, i) => {
            // A team of three leaves teamList[3] and teamList[4] undefined. A place that gets no
            // hero shows the add sign.
            slot.initData(hero.getVO(HellProxy.instance.teamList[i]));
        });
    }

    showEnergy(): void {
        const cost = DefineData.ENERGY_HELL.v;
        this.txtEnergy.text = `×${cost}`;
        // Having exactly the cost is enough: at a cost of 10, energy 10 keeps the usual colour and
        // 9 turns it to Ink.bad.
        this.txtEnergy.textColor = LordProxy.instance.curEnergy.v < cost ? Ink.bad : Ink.energy;
    }
}
