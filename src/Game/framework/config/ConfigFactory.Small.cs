public partial class ConfigFactory
{
    private void RegSounds()
    {
        var schema = new ModSchema(this, "UI音效设置");
        schema.Reference("btnConfirmId", "确认按钮", "SoundFactory");
        schema.Reference("btnCancelId", "取消按钮", "SoundFactory");
        schema.Reference("tipOpenId", "弹窗出现", "SoundFactory");
        schema.Reference("mainPanelOpenId", "主要界面打开", "SoundFactory");
        schema.Reference("mainPanelCloseId", "主要界面关闭", "SoundFactory");
        schema.Reference("subPanelOpenId", "次要界面打开", "SoundFactory");
        schema.Reference("subPanelCloseId", "次要界面关闭", "SoundFactory");
        schema.Reference("warningId", "警告音效", "SoundFactory");
        schema.Reference("swipeId", "滑动音效", "SoundFactory");
        schema.Reference("lootId", "掉落音效", "SoundFactory");
        schema.List<UIBgmFVO>("uiBgmList", "UI音效列表", summary: UIBgmDetail);
        schema.Path("PrefabUrl", "UI素材地址");
        schema.Reference("soundId", "BGM", "SoundFactory");
        schema.End();
    }

    private void RegLevels()
    {
        var schema = new ModSchema(this, "经验值");
        schema.List<ExpConfigFVO>("expList", "经验表", summary: ExpDetail);
        schema.Whole("levelUpExp", "升到下级经验", "0");
        schema.Whole("levelUpEnergy", "升下级获得体力", "0");
        schema.Whole("EnergyMax", "体力上限", "0");
        schema.Whole("reduceHomeEnergy", "升下级减少疲劳值", "100");
        schema.Whole("homeEnergyMax", "疲劳值上限", "300");
        schema.End();
    }

    private void RegNotices()
    {
        var schema = new ModSchema(this, "公告配置");
        schema.Line("公告板");
        schema.Reference("noticeId", "已通关卡", "NoticeFactory");
        schema.List<NoticeFVO>("limitActiveList", "限时活动", summary: NoticeDetail);
        schema.Reference("lmtID", "公告", "NoticeFactory");
        schema.Flag("isUpdate", "更新", "False");
        schema.Flag("isImportance", "重要", "False");
        schema.End();
        schema.List<NoticeFVO>("activeNoticeList", "活动公告", summary: NoticeDetail);
        schema.Reference("lmtID", "公告", "NoticeFactory");
        schema.Flag("isUpdate", "更新", "False");
        schema.Flag("isImportance", "重要", "False");
        schema.End();
        schema.List<NoticeFVO>("systemNoticeList", "系统公告", summary: NoticeDetail);
        schema.Reference("lmtID", "公告", "NoticeFactory");
        schema.Flag("isUpdate", "更新", "False");
        schema.Flag("isImportance", "重要", "False");
        schema.End();
        schema.List<NoticeFVO>("announcementNoticeList", "开屏公告", summary: NoticeDetail);
        schema.Reference("lmtID", "公告", "NoticeFactory");
        schema.Flag("isUpdate", "更新", "False");
        schema.Flag("isImportance", "重要", "False");
        schema.End();
    }

    private void RegSignins()
    {
        var schema = new ModSchema(this, "签到配置");
        schema.Line("每日签到");
        schema.List<DailySigninListFVO>("dailySigninList", "每日签到", summary: DailySigninDetail);
        schema.Reference("janSigninId", "一月签到id", "SigninFactory");
        schema.Reference("febSigninId", "二月签到id", "SigninFactory");
        schema.Reference("marSigninId", "三月签到id", "SigninFactory");
        schema.Reference("aprSigninId", "四月签到id", "SigninFactory");
        schema.Reference("maySigninId", "五月签到id", "SigninFactory");
        schema.Reference("juneSigninId", "六月签到id", "SigninFactory");
        schema.Reference("julySigninId", "七月签到id", "SigninFactory");
        schema.Reference("augSigninId", "八月签到id", "SigninFactory");
        schema.Reference("septSigninId", "九月签到id", "SigninFactory");
        schema.Reference("octSigninId", "十月签到id", "SigninFactory");
        schema.Reference("novSigninId", "十一月签到id", "SigninFactory");
        schema.Reference("decSigninId", "十二月签到id", "SigninFactory");
        schema.End();
        schema.Line("活动签到");
        schema.List<ActiveSigninListFVO>("activeSigninList", "活动签到", summary: NormalSigninDetail);
        schema.Reference("activeSigninId", "活动签到id", "SigninFactory");
        schema.Translated("activeAnnotation", "活动注释", "请输入");
        schema.End();
    }

    private void RegGuides()
    {
        var schema = new ModSchema(this, "引导配置");
        schema.Line("引导");
        schema.Flag("skipGuide", "跳过引导", false);
        schema.List<GuideConfigFVO>("guideList", "引导流程", columns: "guideNO#guideId");
        schema.Whole("guideNO", "序号|大于0才有效，同一批引导序号相同", "0");
        schema.Reference("guideId", "引导", "GuideFactory");
        schema.End();
    }

    private void RegEnums()
    {
        var schema = new ModSchema(this, "枚举配置");
        schema.Line("阵营-------------------------");
        schema.List<EnumConfigFVO>("enumSideList", "阵营枚举", columns: "tagId");
        schema.Reference("tagId", "阵营标签", "TagFactory", "阵营");
        schema.End();
        schema.Line("职业-------------------------");
        schema.List<EnumConfigFVO>("enumJobList", "职业枚举", columns: "tagId");
        schema.Reference("tagId", "职业标签", "TagFactory", "职业");
        schema.End();
    }

    private void RegTextReplace()
    {
        var schema = new ModSchema(this, "文本替换配置");
        schema.List<FactoryConfigFVO>("factoryDataList", "工厂信息", columns: "factoryName#propertyName");
        schema.Word("factoryName", "工厂");
        schema.Word("propertyName", "属性|array类型用‘/’隔开");
        schema.End();
        schema.List<KeyValueConfigFVO>("textReplaceList", "文本替换", columns: "key#value");
        schema.Word("key", "替换前");
        schema.Word("value", "替换后");
        schema.End();
    }

    private void RegDamage()
    {
        var schema = new ModSchema(this, "伤害公式常量");
        schema.List<DamageFormulaConstantFVO>("constantList", "常量列表|index = 等级", columns: "constantSN");
        schema.Exact("constantSN", "常量", "1");
        schema.End();
    }

    private void RegAdventure()
    {
        var schema = new ModSchema(this, "大冒险配置");
        schema.List<AdvSkillCardFVO>("advSkilCardList", "常量列表|index = 等级");
        schema.Reference("id", "卡牌", "AdvSkillCardFactory");
        schema.End();
        schema.Number("advCameraHeigh", "相机高度", "6");
        schema.Number("advCamShakeLevel", "相机震动等级", "2");
        schema.Number("advCamSkakeTime", "相机震动时间", "0.15");
        schema.Number("advCamSkakeFps", "相机震动帧率", "45");
        schema.Number("advOffset", "相机偏移", "0.5");
        schema.Number("advFollow", "相机跟随速度", "16.5");
        schema.Number("advPointOfView", "相机视野大小", "3.6");
    }

    private void RegLanguages()
    {
        var schema = new ModSchema(this, "翻译配置");
        schema.List<TranslateConfigFVO>("list", "语言表", columns: "languageType#languageDetail#translateResListId");
        schema.Word("languageType", "语言类型，缩写");
        schema.Word("languageDetail", "显示语言");
        schema.Reference("translateResListId", "翻译素材", "TranslateFactory", "语言资源表");
        schema.End();
    }

    private void RegCityStore()
    {
        var schema = new ModSchema(this, "城市商店配置");
        schema.Number("stationPlaceCamX", "镜头X", "16");
        schema.Number("stationPlaceCamY", "镜头Y", "4");
        schema.Number("stationPlaceCamZ", "镜头Z", "-17");
        schema.Whole("stationPlaceFieldOfView", "镜头广角", "60");
        schema.Number("stationPlaceCamRot", "镜头倾斜", "15");
        schema.Number("specialCamX", "特殊镜头X", "16");
        schema.Number("specialCamY", "特殊镜头Y", "4");
        schema.Number("specialCamZ", "特殊镜头Z", "-17");
        schema.Number("specialCamRot", "特殊倾角", "-17");
        schema.Whole("specialFieldOfView", "特殊镜头广角", "60");
        schema.Number("camLeft", "镜头锁定左", "11");
        schema.Number("camRight", "镜头锁定右", "23");
    }

    private void RegSettings()
    {
        var schema = new ModSchema(this, "设置相关");
        schema.List<SetResolutionFVO>("resolutionList", "分辨率配置", columns: "optionName#height");
        schema.Word("optionName", "选项名");
        schema.Whole("height", "分辨率高", "1");
        schema.End();
        schema.List<SetDriveHorizonFVO>("driveHorizonList", "行车视距", columns: "optionName#horizon");
        schema.Word("optionName", "选项名");
        schema.Whole("horizon", "视距数值", "1");
        schema.End();
        schema.List<SetTextureQualityFVO>("textureQualityList", "贴图质量", columns: "optionName#num");
        schema.Word("optionName", "选项名");
        schema.Whole("num", "数值", "1");
        schema.End();
        schema.List<SetEveryDefault>("everyAndroidDefaultSetList", "安卓配置", columns: "memory#defaultQuality#defaultDriveHorizon#defaultTextureQuality#defaultShadow#defaultBloom");
        schema.Whole("memory", "内存大小", "0:0~16");
        schema.Whole("defaultQuality", "分辨率(0-4)", "4:0~4");
        schema.Whole("defaultDriveHorizon", "行车视距(0-4)", "4:0~4");
        schema.Whole("defaultTextureQuality", "贴图质量(0-3)", "3:0~3");
        schema.Whole("defaultShadow", "阴影(0-1)", "0:0~1");
        schema.Whole("defaultBloom", "辉光(0-1)", "0:0~1");
        schema.Flag("isGrey", "按钮变灰色", "false");
        schema.Whole("greyQualityMin", "分辨率最大值(0-4)", "4:0~4");
        schema.Whole("greyDriveHorizonMin", "行车视距最大值(0-4)", "4:0~4");
        schema.Whole("greyTextureQualityMin", "贴图质量最大值(0-3)", "3:0~3");
        schema.End();
        schema.List<SetEveryDefault>("everyIosDefaultSetList", "苹果配置", columns: "memory#defaultQuality#defaultDriveHorizon#defaultTextureQuality#defaultShadow#defaultBloom");
        schema.Whole("memory", "内存大小", "0:0~16");
        schema.Whole("defaultQuality", "分辨率(0-4)", "4:0~4");
        schema.Whole("defaultDriveHorizon", "行车视距(0-4)", "4:0~4");
        schema.Whole("defaultTextureQuality", "贴图质量(0-3)", "3:0~3");
        schema.Whole("defaultShadow", "阴影(0-1)", "0:0~1");
        schema.Whole("defaultBloom", "辉光(0-1)", "0:0~1");
        schema.Flag("isGrey", "按钮变灰色", "false");
        schema.Whole("greyQualityMin", "分辨率最大值(0-4)", "4:0~4");
        schema.Whole("greyDriveHorizonMin", "行车视距最大值(0-4)", "4:0~4");
        schema.Whole("greyTextureQualityMin", "贴图质量最大值(0-3)", "3:0~3");
        schema.End();
    }
}
