public partial class FactorySetting
{
    private static readonly (string Name, int Head)[] Heads =
    [
        ("UnitFactory", 100), ("UnitActionFactory", 101), ("UnitStateFactory", 102), ("ControllerFactory", 103),
        ("BuffFactory", 104), ("FrameEventFactory", 105), ("CardFactory", 106), ("LeaderCardConditionFactory", 108),
        ("UnitViewFactory", 110), ("EffectFactory", 111), ("BulletFactory", 112), ("BulletViewFactory", 113),
        ("ItemFactory", 114), ("ItemViewFactory", 115), ("SourceMaterialFactory", 117), ("EquipmentFactory", 118),
        ("GrowthFactory", 120), ("BreakthroughFactory", 121), ("AwakeFactory", 122), ("SkillFactory", 123),
        ("EquipmentSetFactory", 124), ("SnapshotFactory", 125), ("TagFactory", 126), ("SkillListFactory", 127),
        ("TalentFactory", 128), ("BuffTypeFactory", 130), ("ProtocolFactory", 131), ("EquipmentTemplateFactory", 132),
        ("ManufacturerFactory", 133), ("BulletControllerFactory", 134), ("BackgroundFactory", 200), ("LevelFactory", 201),
        ("ChapterFactory", 202), ("HomeCharacterFactory", 700), ("AttributeTagFactory", 701), ("HomeTrainFactory", 702),
        ("HomeTrainSceneFactory", 703), ("HomeTrainSceneGroupFactory", 704), ("HomeCoachSkinFactory", 705),
        ("HomeChatContentFactory", 706), ("HomeChatBubbleFactory", 707), ("HomeCreatureFactory", 708), ("AdvWeaponFactory", 709),
        ("AdvBulletFactory", 710), ("AdvUnitFactory", 711), ("EnemyWeaponFactory", 712), ("AdvCharacterFactory", 713),
        ("EnemyGroupFactory", 714), ("AdvSkillCardFactory", 715), ("EnemyStatusFactory", 716), ("AdvBuffFactory", 717),
        ("AdvEffectFactory", 718), ("ExpItemFactory", 719), ("AdvEventFactory", 720), ("MineGroupFactory", 721),
        ("GuildanceFactory", 203), ("GuildanceConditionFactory", 204), ("GuildanceOrderFactory", 205), ("PlotFactory", 206),
        ("ParagraphFactory", 207), ("LevelRoleFactory", 208), ("GuideFactory", 209), ("LevelChainFactory", 210),
        ("EnemyWaveFactory", 211), ("SoundFactory", 300), ("NoticeFactory", 400), ("SigninFactory", 401),
        ("CommodityFactory", 402), ("StoreFactory", 403), ("WeatherFactory", 500), ("MapSessionFactory", 510),
        ("MapNeedleFactory", 520), ("MapEventFactory", 530), ("LogicFactory", 600), ("ListFactory", 803),
        ("HomeCoachFactory", 812), ("HomeFurnitureFactory", 813), ("HomeTemplateFactory", 814), ("HomeStationPlaceFactory", 815),
        ("HomeLineFactory", 827), ("HomeWeaponFactory", 831), ("TimelineWordFactory", 832), ("AFKEventFactory", 828),
        ("BattleTextFactory", 900), ("BattleInfoFactory", 901), ("BattleOperationFactory", 903),
        ("HomeFurnitureSkinFactory", 904), ("TrainRoadMsgFactory", 905), ("TranslateFactory", 998), ("ConfigFactory", 999),
        ("LanguageFactory", 10000), ("BattleContextFactory", 1701),
    ];
}
