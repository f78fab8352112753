import type { SecretInforVO } from "../../config/campaign/SecretInforVO";
import { SaveMark } from "../../core/scene/SaveMark";
import { once, single } from "../../engine/single";
import { AClaimHolder } from "../AClaimHolder";
import { SecretVO } from "./SecretVO";

/** The stars hidden on the screens. */
export class SecretProxy extends AClaimHolder<SecretInforVO, SecretVO> {
    static get instance(): SecretProxy {
        return single(SecretProxy);
    }

    constructor() {
        super(SecretVO);
        once(SecretProxy, "instance!");
    }

    /** Whether the current scene still has an undiscovered star, unlocked or not. */
    get hasSecret(): boolean {
        const { curID } = SaveMark.instance;
        return this.list.some(secret => !secret.isComplete && secret.baseInfo.sceneID === curID);
    }
}
