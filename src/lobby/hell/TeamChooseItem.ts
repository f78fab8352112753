import { ConfigGame } from "../../config/ConfigGame";
import { ConstData } from "../../core/ConstData";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";

/** A hero who may join the team. */
export class TeamChooseItem extends AScrollItem<HeroGameVO> {
    declare readonly imgMain: Image;
    declare readonly imgBG: Image;
    declare readonly imgIcon: Image;
    declare readonly imgSkill: Image;
    declare readonly txtName: Label;
    declare readonly txtLoyal: Label;
    declare readonly txtArmy: Label;
    declare readonly txtArmyNum: Label;
    declare readonly txtSkill: Label;
    declare readonly txtBR: Label;
    declare readonly imgChoose: Image;

    constructor() {
        super("TEAM_CHOOSE_ITEM");
    }

    protected override showData({ roleInfo, heroInfo, skillVO, level, curLoyal, armyNum, br, isChoose }: HeroGameVO): void {
        this.imgMain.source = roleInfo.iconMain;
        this.imgBG.source = heroInfo.iconBG;
        this.imgIcon.source = roleInfo.icon;
        this.imgSkill.source = skillVO.baseInfo.icon;
        this.txtName.text = `Lv${level.v}${roleInfo.name}`;
        this.txtName.textColor = ConstData.COLOR[heroInfo.colorIndex];
        this.txtLoyal.text = String(curLoyal.v);
        this.txtArmy.text = ConfigGame.instance.getRoleInfo(heroInfo.armyID)?.name ?? "";
        this.txtArmyNum.text = String(armyNum.v);
        this.txtSkill.text = skillVO.baseInfo.name;
        this.txtBR.text = String(br.v);
        this.isChoose = isChoose;
    }

    get isChoose(): boolean {
        return this._data.isChoose;
    }
    set isChoose(on: boolean) {
        this._data.isChoose = on;
        this.imgChoose.visible = on;
    }
}
