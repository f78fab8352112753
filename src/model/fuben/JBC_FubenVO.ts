/*
 * Adds carts to a dungeon with counted entries: each piece of extraArg between semicolons becomes
 * one wave, and a privilege raises the daily limit.
 */
import { Privilege } from "../../config/ids/Privilege";
import { VipProxy } from "../pay/VipProxy";
import { FubenNumVO } from "./FubenNumVO";
import { JBC_WaveData } from "./JBC_WaveData";

/** The robbery of treasure carts. */
export class JBC_FubenVO extends FubenNumVO {
    readonly waveList: JBC_WaveData[] = this.baseInfo.extraArg.split(";").map(wave => new JBC_WaveData(wave));

    override get maxEnterNum(): number {
        return super.maxEnterNum + VipProxy.instance.getParam(Privilege.JBC_ENTRIES);
    }
}
