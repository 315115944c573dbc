/// <summary>A tag. The game reads only its record.</summary>
public class Tag(TagCA ca) : Product(ca)
{
    public new TagCA ca => (TagCA)base.ca;
}

/// <summary>The record of a tag.</summary>
public class TagCA : CABase
{
    [Picture("ICON", "96|96")] public string icon = "";
    [Translated("标签名", For = TagFactory.Named)] public string tagName = "";
    [Obsolete, Property("枚举ID", For = TagFactory.Named)] public int tagID;

    [Heading("卡牌描述展示", "lineForCardDetail")]
    [Obsolete("use tagNameRichText"), Property("标签名|只用于富文本替换", For = TagFactory.Named)] public string temptagNameRichText = "";

    [Translated("不用填|替换富文本", For = TagFactory.Named)] public string tagNameRichText = "";
    [TranslatedText("标签描述", For = TagFactory.Named)] public string detail = "";

    /// <summary>Whether a card's description explains the tag.</summary>
    [Property("展示标签描述", For = TagFactory.Plain)] public bool isShowDetail;
}

/// <summary>A tag of an attribute.</summary>
public class TagAttr(TagAttrCA ca) : Product(ca)
{
    public new TagAttrCA ca => (TagAttrCA)base.ca;
}

/// <summary>The record of an attribute's tag.</summary>
public class TagAttrCA : CABase
{
    public string tagName = "";
    public int tagID;
    public bool isShowDetail;
    public string temptagNameRichText = "";
    public string tagNameRichText = "";
    public string detail = "";
}

/// <summary>The trade of a character.</summary>
public class TagJob(TagJobCA ca) : Tag(ca)
{
    public new TagJobCA ca => (TagJobCA)base.ca;
}

/// <summary>The record of a character's trade.</summary>
public class TagJobCA : TagCA
{
    [Obsolete, Translated("职业名")] public string jobName = "";
}

/// <summary>The side that a character belongs to.</summary>
public class TagSide(TagSideCA ca) : Tag(ca)
{
    public new TagSideCA ca => (TagSideCA)base.ca;
}

/// <summary>The record of a character's side.</summary>
public class TagSideCA : TagCA
{
    [Obsolete, Translated("阵营名")] public string sideName = "";
}
