import ExpoModulesCore
import UIKit

/// iOS 27 asks this view controller for the style, and ignores what React Native's StatusBar sets.
final class RootViewController: UIViewController {
  static weak var current: RootViewController?

  var statusBarStyle = UIStatusBarStyle.darkContent {
    didSet {
      UIView.animate(withDuration: 0.3) { self.setNeedsStatusBarAppearanceUpdate() }
    }
  }

  override var preferredStatusBarStyle: UIStatusBarStyle { statusBarStyle }

  // Otherwise react-native-screens makes iOS ask the screen in front.
  override var childForStatusBarStyle: UIViewController? { nil }

  /// React Native 0.86 learns about dark mode from a callback that iOS 27 no longer makes.
  func observeColorScheme() {
    if #available(iOS 17.0, *) {
      registerForTraitChanges([UITraitUserInterfaceStyle.self], action: #selector(reportColorScheme))
    }
    // After a change in the background, the callback above comes before the app counts as in the foreground.
    NotificationCenter.default.addObserver(
      self,
      selector: #selector(reportColorScheme),
      name: UIApplication.didBecomeActiveNotification,
      object: nil
    )
  }

  /// React Native 0.86 reports the words that iOS predicts in grey as typed, so they would be sent.
  func preventPredictions() {
    for name in [UITextField.textDidBeginEditingNotification, UITextView.textDidBeginEditingNotification] {
      NotificationCenter.default.addObserver(self, selector: #selector(stopPredicting), name: name, object: nil)
    }
  }

  @objc private func stopPredicting(_ notification: Notification) {
    let line = notification.object as? UITextField
    let area = notification.object as? UITextView
    guard #available(iOS 17.0, *) else { return }
    guard line?.inlinePredictionType != .no, area?.inlinePredictionType != .no else { return }
    line?.inlinePredictionType = .no
    area?.inlinePredictionType = .no
    // The keyboard has already read the field's settings.
    (notification.object as? UIResponder)?.reloadInputViews()
  }

  @objc private func reportColorScheme() {
    // In the background, iOS takes pictures of the app in both modes.
    guard UIApplication.shared.applicationState != .background else { return }
    NotificationCenter.default.post(
      name: Notification.Name("RCTUserInterfaceStyleDidChangeNotification"),
      object: self,
      userInfo: ["traitCollection": traitCollection]
    )
  }
}

public class AppStatusBarHandler: ExpoReactDelegateHandler {
  public override func createRootViewController() -> UIViewController? {
    MainActor.assumeIsolated {
      let root = RootViewController()
      root.observeColorScheme()
      root.preventPredictions()
      RootViewController.current = root
      return root
    }
  }
}

public class AppStatusBarModule: Module {
  public func definition() -> ModuleDefinition {
    Name("AppStatusBar")

    Function("setLight") { (isLight: Bool) in
      DispatchQueue.main.async {
        RootViewController.current?.statusBarStyle = isLight ? .lightContent : .darkContent
      }
    }
  }
}
