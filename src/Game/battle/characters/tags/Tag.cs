/// <summary>A tag. Its record is what counts.</summary>
public class Tag(TagCA ca) : Product(ca)
{
    public new TagCA ca => (TagCA)base.ca;
}

/// <summary>The record of a tag.</summary>
public class TagCA : CABase
{
    public string tagName = "";
    public string icon = "";
    public int tagID;

    /// <summary>Whether a card's description explains the tag.</summary>
    public bool isShowDetail;

    public string temptagNameRichText = "";
    public string tagNameRichText = "";
    public string detail = "";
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

/// <summary>What somebody does for a living.</summary>
public class TagJob(TagJobCA ca) : Tag(ca)
{
    public new TagJobCA ca => (TagJobCA)base.ca;
}

/// <summary>The record of a trade.</summary>
public class TagJobCA : TagCA
{
    public string jobName = "";
}

/// <summary>Where somebody belongs.</summary>
public class TagSide(TagSideCA ca) : Tag(ca)
{
    public new TagSideCA ca => (TagSideCA)base.ca;
}

/// <summary>The record of where somebody belongs.</summary>
public class TagSideCA : TagCA
{
    public string sideName = "";
}
