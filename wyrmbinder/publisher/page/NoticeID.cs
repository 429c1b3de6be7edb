/*
 * Names the strings by which page and game tell messages apart: Storage.ProcessData picks its
 * event by the storage ones, while PVSocial and PVLeaderboards send theirs as the name of the
 * service they call.
 */
namespace Wyrmbinder.Publisher;

/// <summary>What a notice of the page may begin with.</summary>
public static class NoticeID
{
    public const string REQUEST_SCREENGRAB = "request_screengrab", EMBED_VARIABLES = "parameters";

    /// <summary>
    /// This text also begins the three that follow, so a test by prefix has to try it last.
    /// </summary>
    public const string HIGHSCORES = "highscores", HIGHSCORES_CLOSE = "highscores_close";
    public const string HIGHSCORES_FAILED = "highscores_failed", HIGHSCORES_ERROR = "highscores_error";

    public const string USER_DETAILS = "auth_user_details", LOGIN = "auth_login",
        LOGIN_CANCELLED = "auth_cancelled", SIGNUP = "auth_signup";

    public const string AWARD_INITIALIZED = "award_initialized", AWARD_GIVEN = "award_given";
    public const string AWARD_FAILED = "award_failed", AWARD_SERVICE_ERROR = "award_service_error";

    public const string STORAGE_GET = "storage_get", STORAGE_SET = "storage_set", STORAGE_ERROR = "storage_error",
        STORAGE_DELETE = "storage_delete";
    /// <summary>
    /// The four ghost values equal the names under which Storage sends those requests as literals.
    /// </summary>
    public const string STORAGE_GHOSTDATA_SET = "setGhostData", STORAGE_GHOSTDATA_GET = "getGhostData";
    public const string STORAGE_GHOSTDATA_LIST = "listGhostData", STORAGE_GHOSTDATA_DELETE = "deleteGhostData";

    public const string SOCIAL_API = "socialAPI", LEADERBOARDS_API = "leaderboardsAPI";
}
