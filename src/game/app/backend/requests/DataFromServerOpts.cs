/*
 * Pairs an outcome with its message, which AjaxRequest leaves null on success.
 */
namespace Zavo;

public sealed record DataFromServerOpts(bool Success, string? ErrorMessage);
