namespace as3.flash.events;

/// <summary>An event, identified by its type.</summary>
public class Event
{
    public const string ACTIVATE = "activate";
    public const string ADDED = "added";
    public const string ADDED_TO_STAGE = "addedToStage";
    public const string BROWSER_ZOOM_CHANGE = "browserZoomChange";
    public const string CANCEL = "cancel";
    public const string CHANGE = "change";
    public const string CHANNEL_MESSAGE = "channelMessage";
    public const string CHANNEL_STATE = "channelState";
    public const string CLEAR = "clear";
    public const string CLOSE = "close";
    public const string CLOSING = "closing";
    public const string COMPLETE = "complete";
    public const string CONNECT = "connect";
    public const string CONTEXT3D_CREATE = "context3DCreate";
    public const string COPY = "copy";
    public const string CUT = "cut";
    public const string DEACTIVATE = "deactivate";
    public const string DISPLAYING = "displaying";
    public const string ENTER_FRAME = "enterFrame";
    public const string EXIT_FRAME = "exitFrame";
    public const string EXITING = "exiting";
    public const string FRAME_CONSTRUCTED = "frameConstructed";
    public const string FRAME_LABEL = "frameLabel";
    public const string FULLSCREEN = "fullScreen";
    public const string HTML_BOUNDS_CHANGE = "htmlBoundsChange";
    public const string HTML_DOM_INITIALIZE = "htmlDOMInitialize";
    public const string HTML_RENDER = "htmlRender";
    public const string ID3 = "id3";
    public const string INIT = "init";
    public const string LOCATION_CHANGE = "locationChange";
    public const string MOUSE_LEAVE = "mouseLeave";
    public const string NETWORK_CHANGE = "networkChange";
    public const string OPEN = "open";
    public const string PASTE = "paste";
    public const string PREPARING = "preparing";
    public const string REMOVED = "removed";
    public const string REMOVED_FROM_STAGE = "removedFromStage";
    public const string RENDER = "render";
    public const string RESIZE = "resize";
    public const string SCROLL = "scroll";
    public const string SELECT = "select";
    public const string SELECT_ALL = "selectAll";
    public const string SOUND_COMPLETE = "soundComplete";
    public const string STANDARD_ERROR_CLOSE = "standardErrorClose";
    public const string STANDARD_INPUT_CLOSE = "standardInputClose";
    public const string STANDARD_OUTPUT_CLOSE = "standardOutputClose";
    public const string SUSPEND = "suspend";
    public const string TAB_CHILDREN_CHANGE = "tabChildrenChange";
    public const string TAB_ENABLED_CHANGE = "tabEnabledChange";
    public const string TAB_INDEX_CHANGE = "tabIndexChange";
    public const string TEXT_INTERACTION_MODE_CHANGE = "textInteractionModeChange";
    public const string TEXTURE_READY = "textureReady";
    public const string UNLOAD = "unload";
    public const string USER_IDLE = "userIdle";
    public const string USER_PRESENT = "userPresent";
    public const string VIDEO_FRAME = "videoFrame";
    public const string WORKER_STATE = "workerState";

    public bool bubbles;
    public bool cancelable;
    public object? currentTarget;
    public object? target;
    public uint eventPhase;

    /// <summary>Set by a listener to stop the event from reaching the remaining listeners.</summary>
    public bool stopFlag;
    public string? type;

    public Event()
    {
    }

    public Event(string? type) => this.type = type;

    public virtual Event clone() => new(type);

    public void stopPropagation()
    {
    }

    public void stopImmediatePropagation()
    {
    }

    public void preventDefault()
    {
    }
}
